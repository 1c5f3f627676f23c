/** The place where a crash and page-view reporter is attached; none is. */
export const reporter = {
  init() {},
  setCustomInfo(_info: { id?: string; userName?: string }) {},
};
