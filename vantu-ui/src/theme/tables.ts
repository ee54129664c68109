/**
 * Box styles for table columns, cells and label rows. An `undefined` clears what `defaults` set,
 * so `singleCell` keeps the width of 70 without the vertical padding.
 */
export const TABLES = {
  columnBox: {
    defaults: { width: 70, paddingVertical: 'xs' },
    singleCell: { paddingVertical: undefined, justifyContent: 'center' },
  },
  cellBox: {
    defaults: { height: 72, justifyContent: 'center', paddingRight: 's' },
    centered: { paddingRight: undefined, alignItems: 'center' },
  },
  columnLabelsBox: {
    defaults: { height: 50, marginTop: 'xs', flexDirection: 'row', justifyContent: 'flex-end' },
  },
} as const;
