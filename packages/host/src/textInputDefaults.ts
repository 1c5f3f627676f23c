/** What text fields take where a screen says nothing. A bundle sets it at start-up. */
export const textInputDefaults: { placeholderTextColor?: string } = {};
