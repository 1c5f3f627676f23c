/** Defaults for every text field. A bundle sets them at start-up. */
export const textInputDefaults: { placeholderTextColor?: string } = {};
