/** The spacing that figures and store cards share. */
export const cardMetrics = {
  padding: 12,
  margin: 12,
  marginTop: 8,
  borderRadius: 8,
  verticalSpace: 8,
};
