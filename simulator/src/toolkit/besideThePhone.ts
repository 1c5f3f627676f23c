/** Calls, messages and shared content leave the phone. A small line beside it shows them. */
export const noteEvent = 'phone:note';

export function noteBesideThePhone(text: string): void {
  console.info(text);
  // The page around the phone has the same origin. A phone that fills the window has no page around it.
  if (parent !== window) parent.dispatchEvent(new CustomEvent(noteEvent, { detail: text }));
}
