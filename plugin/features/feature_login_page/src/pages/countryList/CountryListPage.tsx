import { Text } from '@norvane/sdk/src/common/Text';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import type { LocalizedCountry } from '@norvane/sdk/src/region/LocalizedCountry';
import { useTexts } from '@norvane/sdk/src/strings/useTexts';
import type { Page } from '@norvane/ui/src/plugin/routes';
import { useCallback, useMemo, useRef } from 'react';
import { FlatList, SectionList, StyleSheet, View } from 'react-native';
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

const headerHeight = 48;

/** All heights are fixed, so that the list scrolls to any letter without measuring. */
const getItemLayout = createSectionListItemLayout<LocalizedCountry>({
  getItemHeight: countryRowHeight,
  getSectionHeaderHeight: headerHeight,
});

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
      <CorvAccountHeader title={select_region} style={{ backgroundColor: background }} />
      <View style={styles.content}>
        <RegionSearchBar value={filterText} style={styles.search} onChange={filterCountryList} />
        {filterText ? <MatchList onSelect={select} /> : <GroupedList onSelect={select} />}
      </View>
    </View>
  );
};

interface ListProps {
  onSelect(country: LocalizedCountry): void;
}

function MatchList({ onSelect }: ListProps) {
  const countries = useCountryListStore(store => store.filteredCountries);
  return (
    <FlatList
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

function GroupedList({ onSelect }: ListProps) {
  const sections = useGroupCountries();
  const list = useRef<SectionList<LocalizedCountry, CountrySection>>(null);
  const titles = useMemo(() => sections.slice(1).map(section => section.title), [sections]);
  const jump = useCallback(
    (entry: string) => {
      const sectionIndex = titles.indexOf(entry) + 1;
      if (sectionIndex > 0) list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, animated: true });
    },
    [titles],
  );
  return (
    <View style={styles.groups}>
      <SectionList
        ref={list}
        sections={sections}
        keyExtractor={keyOf}
        getItemLayout={getItemLayout}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={styles.rows}
        renderItem={({ item, index, section }) => (
          <CountryRow
            country={item}
            isFirst={index === 0}
            isLast={index === section.data.length - 1}
            onSelect={onSelect}
          />
        )}
        renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
        onScrollToIndexFailed={({ index, averageItemLength, highestMeasuredFrameIndex }) =>
          QXLog.info('onScrollToIndexFailed,', `${index}-${averageItemLength}-${highestMeasuredFrameIndex}`)
        }
      />
      {titles.length > 1 ? <IndexBar indexList={titles} onSelect={jump} /> : null}
    </View>
  );
}

function SectionHeader({ title }: { title: string }) {
  const { colors, textStyle } = useThemeStore(store => store.theme);
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={[textStyle.auxiliarySmall, { color: colors.text.level3 }]}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, paddingHorizontal: 24, paddingBottom: 24 },
  search: { marginTop: 8 },
  matches: { paddingVertical: 24 },
  groups: { flex: 1, marginTop: 12 },
  rows: { paddingBottom: 100 },
  header: { height: headerHeight, marginHorizontal: 8, paddingBottom: 8, justifyContent: 'flex-end' },
});
