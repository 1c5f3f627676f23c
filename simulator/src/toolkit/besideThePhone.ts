/** What leaves the phone (a call, a message, something shared) is told in a small line beside it. */
export const noteEvent = 'phone:note';

export function noteBesideThePhone(text: string): void {
  console.info(text);
  // The page around the phone has the same origin; a phone that fills its page has none around it.
  if (parent !== window) parent.dispatchEvent(new CustomEvent(noteEvent, { detail: text }));
}
