const emoji = new RegExp(
  [
    '[\\u{1F000}-\\u{1FBFF}]',
    // Keycaps.
    '[\\d*#]\\uFE0F\\u20E3',
    '[\\d#]\\u20E3',
    '[\\u203C-\\u3299]\\uFE0F',
    // Signs, arrows, numbers in circles, stars and the like, without ➋ to ➒: an iPhone's nine-key pinyin keyboard
    // puts them there until the Chinese is chosen.
    '[\\u2122-\\u278A\\u2793-\\u2B55]',
    '[\\u303D\\u3030\\u00A9\\u00AE]',
  ].join('|'),
  'u',
);

/** Whether a text holds a pictograph or a sign that can be drawn as one. */
export const hasEmoji = (text: string): boolean => emoji.test(text);
