import { noteBesideThePhone } from '../toolkit/besideThePhone';

let stream: EventSource | undefined;

/** A browser has six connections for all its tabs: the hidden ones give theirs back. */
function follow() {
  stream?.close();
  if (document.hidden) return;
  stream = new EventSource('/host/texts');
  stream.onmessage = ({ data }) => noteBesideThePhone(`✉ ${data}`);
}

/** Tells beside the phone what the platform texts to others, such as the codes that its customers get. */
export function showTextMessages(): void {
  follow();
  document.addEventListener('visibilitychange', follow);
}
