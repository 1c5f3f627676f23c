/** A header that stands in one white block with what follows it. */
export const whiteHeader = { backgroundColor: '#FFFFFF', borderBottomWidth: 0 } as const;
