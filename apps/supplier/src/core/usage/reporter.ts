/** A crash and page-view reporter can be attached here. None is attached now. */
export const reporter = {
  init() {},
  setCustomInfo(_info: { id?: string; userName?: string }) {},
};
