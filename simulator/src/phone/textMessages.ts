import { noteBesideThePhone } from '../toolkit/besideThePhone';

let stream: EventSource | undefined;

/** A browser has only six connections for all tabs, so hidden tabs close theirs. */
function follow() {
  stream?.close();
  if (document.hidden) return;
  stream = new EventSource('/host/texts');
  stream.onmessage = ({ data }) => noteBesideThePhone(`✉ ${data}`);
}

/** Shows text messages of the platform to other people beside the phone, such as the codes for customers. */
export function showTextMessages(): void {
  follow();
  document.addEventListener('visibilitychange', follow);
}
