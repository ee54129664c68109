export const RIBBONS = {
  ribbonVariants: {
    headerOnTop: { flexDirection: 'column', justifyContent: 'flex-start' },
    headerOnBottom: { flexDirection: 'column-reverse', justifyContent: 'flex-end' },
  },
} as const;
