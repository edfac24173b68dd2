import { StyleSheet } from 'react-native';

/** The fixed geometry of the segmented control and its title bar. */
export const segmentControlStyles = StyleSheet.create({
  container: { borderRadius: 20, height: 40, padding: 2 },
  itemsWrap: { flexDirection: 'row', alignItems: 'center', height: 36, zIndex: 1 },
  item: { alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch', position: 'relative' },
  itemSplitLine: { position: 'absolute', right: 0.3, width: 0.3, height: 12, zIndex: 2 },
  selectedIndicator: {
    position: 'absolute',
    top: 0,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 0,
  },
  segmentItem: { alignItems: 'center', justifyContent: 'center', height: 36 },
  segmentItemText: { fontSize: 16, textAlign: 'center' },
  segmentItemImage: { width: 24, height: 24 },
  segmentContronWithTitlebarContainer: { paddingVertical: 12 },
  titlebarWrap: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    height: 20,
    marginHorizontal: 4,
    marginBottom: 8,
  },
  title: { fontSize: 14, lineHeight: 20 },
  subtitle: { marginLeft: 8, fontSize: 12, lineHeight: 17, paddingBottom: 1 },
  loadingView: { width: 16, height: 16, marginLeft: 2, alignSelf: 'center' },
  segmentFootText: { position: 'absolute', top: 40, alignSelf: 'center', fontSize: 8, lineHeight: 18 },
});
