import { Styles } from '@norvane/sdk/src/common/Styles';
import { Text } from '@norvane/sdk/src/common/Text';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import { LongList } from '@norvane/ui/src/list/LongList';
import { SafeSides } from '@norvane/ui/src/page/SafeSides';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useCallback, useMemo, useRef } from 'react';
import { KeyboardAvoidingView, StyleSheet, View, type VirtualizedList } from 'react-native';
import { useCountryListStore } from '../../country/useCountryListStore';
import type { LoginRoutes } from '../../shell/PageName';
import { localizationStrings } from '../../shell/strings/localizationStrings';
import { useThemeStore } from '../../shell/theme/useThemeStore';
import { useLoginNavigation } from '../../shell/useLoginNavigation';
import { useLoginStore } from '../../shell/useLoginStore';
import { CorvAccountHeader } from '../../shell/widgets/CorvAccountHeader';
import { CountryRow, countryRowHeight } from './CountryRow';
import { createSectionListItemLayout } from './createSectionListItemLayout';
import type { CountrySection } from './groupCountries';
import { IndexBar } from './IndexBar';
import { RegionSearchBar } from './RegionSearchBar';
import { useGroupCountries } from './useGroupCountries';

const headerText = Styles.textStyle.auxiliarySmall;
const belowHeader = 8;
/** The first section, with the selected country, is closer to what is above it. */
const headerHeight = (section: number) => (section === 0 ? 12 : 24) + headerText.lineHeight + belowHeader;

/** The heights are fixed, so that the list can scroll to any letter without measuring its rows. */
const getItemLayout = createSectionListItemLayout<LocalizedCountry>({
  getItemHeight: countryRowHeight,
  getSectionHeaderHeight: headerHeight,
});

type Layout = ReturnType<typeof getItemLayout>;

const keyOf = ({ code, abbr }: LocalizedCountry, index: number) => `${code}-${abbr}-${index}`;

export const CountryListPage: Page<LoginRoutes, 'CountryList'> = () => {
  const { select_region } = useTexts(localizationStrings);
  const navigation = useLoginNavigation();
  const select = useCallback(
    (country: LocalizedCountry) => {
      useLoginStore.getState().countryChosen(country);
      navigation.goBack();
    },
    [navigation],
  );
  const filterText = useCountryListStore(store => store.filterText);
  const filterCountryList = useCountryListStore(store => store.filterCountryList);
  const background = useThemeStore(store => store.theme.colors.system.background.component);
  return (
    <View style={[styles.page, { backgroundColor: background }]}>
      <SafeSides>
        <CorvAccountHeader title={select_region} style={{ backgroundColor: background }} />
        <KeyboardAvoidingView behavior="padding" style={styles.content}>
          <RegionSearchBar value={filterText} style={styles.search} onChange={filterCountryList} />
          {filterText ? <MatchList key={filterText} onSelect={select} /> : <GroupedList onSelect={select} />}
        </KeyboardAvoidingView>
      </SafeSides>
    </View>
  );
};

interface ListProps {
  onSelect(country: LocalizedCountry): void;
}

function MatchList({ onSelect }: ListProps) {
  const countries = useCountryListStore(store => store.filteredCountries);
  return (
    <LongList
      data={countries}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.matches}
      renderItem={({ item, index }) => (
        <CountryRow
          country={item}
          isFirst={index === 0}
          isLast={index === countries.length - 1}
          onSelect={onSelect}
        />
      )}
    />
  );
}

/**
 * An entry of the list: a country, or the header or end of a section. The ends take no room, but `getItemLayout` counts
 * them.
 */
interface Entry {
  section: CountrySection;
  /** The index of the country in its section; -1 for the header, and the number of countries for the end. */
  at: number;
}

const header = -1;
const entriesOf = (section: CountrySection): Entry[] =>
  [header, ...section.data.keys(), section.data.length].map(at => ({ section, at }));

function GroupedList({ onSelect }: ListProps) {
  const sections = useGroupCountries();
  const list = useRef<VirtualizedList<Entry>>(null);
  const entries = useMemo(() => sections.flatMap(entriesOf), [sections]);
  const layouts = useMemo(
    () => entries.map((_, index) => getItemLayout(sections, index)),
    [entries, sections],
  );
  const titles = useMemo(() => sections.slice(1).map(section => section.title), [sections]);
  const jump = useCallback(
    (title: string) => {
      const index = entries.findIndex(({ section }) => section !== sections[0] && section.title === title);
      if (index >= 0) list.current?.scrollToIndex({ index, animated: true });
    },
    [sections, entries],
  );
  return (
    <View style={styles.groups}>
      <LongList
        ref={list}
        data={entries}
        keyExtractor={({ section, at }) => {
          const country = section.data[at];
          return `${section.title} ${country ? keyOf(country, at) : at}`;
        }}
        getItemLayout={(_, index) => layouts[index] as Layout}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item: { section, at }, index }) => {
          const country = section.data[at];
          if (at === header) return <SectionHeader title={section.title} height={layouts[index]?.length} />;
          if (!country) return null;
          return (
            <CountryRow
              country={country}
              isFirst={at === 0}
              isLast={at === section.data.length - 1}
              onSelect={onSelect}
            />
          );
        }}
        onScrollToIndexFailed={({ index, averageItemLength, highestMeasuredFrameIndex }) =>
          QXLog.info('onScrollToIndexFailed,', `${index}-${averageItemLength}-${highestMeasuredFrameIndex}`)
        }
      />
      {titles.length > 1 ? <IndexBar indexList={titles} onSelect={jump} /> : null}
    </View>
  );
}

function SectionHeader({ title, height }: { title: string; height?: number }) {
  const { colors } = useThemeStore(store => store.theme);
  return (
    <View style={[styles.header, { height }]}>
      <Text accessibilityRole="header" style={[headerText, { color: colors.text.level3 }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The padding below it is for the keyboard.
  content: { flex: 1, paddingHorizontal: 24, marginBottom: 24 },
  search: { marginTop: 8 },
  matches: { paddingVertical: 24 },
  groups: { flex: 1, marginTop: 12 },
  rows: { paddingBottom: 100 },
  header: { marginHorizontal: 8, paddingBottom: belowHeader, justifyContent: 'flex-end' },
});
