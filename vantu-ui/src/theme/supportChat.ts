/**
 * Styles for chat messages and options, as restyle variant tables. One table rounds a message by
 * its place in a run, the other by its side: a box given `customerMiddle` and `customer` has 4 on
 * both right corners and keeps 16 on the left.
 */
export const SUPPORT_CHAT = {
  chatMessageBoxVariants: {
    defaults: { paddingHorizontal: 'm', paddingVertical: 'm', borderRadius: 16 },
    customerSingle: {},
    customerTop: {},
    customerMiddle: { borderTopRightRadius: 4 },
    customerBottom: { borderTopRightRadius: 4 },
    agentSingle: {},
    agentTop: {},
    agentMiddle: { borderTopLeftRadius: 4 },
    agentBottom: { borderTopLeftRadius: 4 },
    attachmentSent: { borderWidth: 1, borderColor: 'borderSecondary' },
  },
  chatMessageBoxSideVariants: {
    customer: { backgroundColor: 'backgroundQuaternary', borderBottomRightRadius: 4 },
    agent: { backgroundColor: 'backgroundSecondary', borderBottomLeftRadius: 4 },
  },
  chatOptionBoxVariants: {
    defaults: { borderRadius: 24, paddingHorizontal: 'm', paddingVertical: 'xs', borderWidth: 1 },
    primary: { borderColor: 'primaryA' },
  },
} as const;
