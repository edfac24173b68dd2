/*
 * Draws the rows it is given as one scrolling group and sets the page's title from its route.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SettingListItemView, type SettingListItemViewProps } from '../list/SettingListItemView';
import type { DemoProps } from './DemoNavigation';
import { useRouteTitle } from './useRouteTitle';

/** A group of settings rows. */
export function SettingRowsDemo({ navigation, rows }: DemoProps & { rows: SettingListItemViewProps[] }) {
  useRouteTitle(navigation);
  return (
    <ScrollView>
      <View style={styles.group}>
        {rows.map(row => (
          <SettingListItemView key={row.title} {...row} />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Without `overflow`, the square corners of the first and last rows would cover the group's round
 * ones.
 */
const styles = StyleSheet.create({ group: { margin: 12, borderRadius: 16, overflow: 'hidden' } });
