const emoji = new RegExp(
  [
    '[\\u{1F000}-\\u{1FBFF}]',
    // Keycaps.
    '[\\d*#]\\uFE0F\\u20E3',
    '[\\d#]\\u20E3',
    '[\\u203C-\\u3299]\\uFE0F',
    // Signs, arrows, circled numbers and stars, without ➋ to ➒: an iPhone's pinyin keyboard types
    // these before the user chooses the Chinese.
    '[\\u2122-\\u278A\\u2793-\\u2B55]',
    '[\\u303D\\u3030\\u00A9\\u00AE]',
  ].join('|'),
  'u',
);

/** Whether a text holds a pictograph or a sign that can be drawn as one. */
export const hasEmoji = (text: string): boolean => emoji.test(text);
