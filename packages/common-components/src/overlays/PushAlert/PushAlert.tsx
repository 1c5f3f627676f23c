import type { ReactNode } from 'react';
import { logUtils } from '../../common/logUtils';
import { type PopupSimpleOptions, popupSimple } from '../popups/popupServices';
import type { PopupHandle } from '../popups/usePopup';
import { getPageAndMore, type IncomingMessage, type PushMessage } from './message';
import { PushAlertItem, type PushAlertItemHandle } from './PushAlertItem';

type RenderItem = (message: PushMessage, close: () => void) => ReactNode;

export interface PushAlertOptions extends Omit<PopupSimpleOptions, 'ref' | 'content'> {
  /** Draws the card; `close` closes its message. */
  renderItem?: RenderItem;
}

interface ShowOptions extends PushAlertOptions {
  /** How many messages drop in one after another. The others are there at once. */
  maxAnimationCount?: number;
}

/** The messages on the screen, the newest last. The keys are the messages' ids as texts. */
const modalQueues: { key: string; modal: PopupHandle }[] = [];
const messageQueues: { key: string; ref: PushAlertItemHandle }[] = [];

const keyOf = (message: IncomingMessage) => String((message as Partial<PushMessage> | null)?.global_msg_id);

/** Adds an entry. The returned function removes it when the view unmounts. */
function enter<Entry>(queue: Entry[], entry: Entry) {
  queue.push(entry);
  return () => void take(queue, other => other === entry);
}

function take<Entry>(queue: Entry[], isWanted: (entry: Entry) => boolean): Entry | undefined {
  const at = queue.findIndex(isWanted);
  return at < 0 ? undefined : queue.splice(at, 1)[0];
}

function readMessage(incoming: IncomingMessage): PushMessage | undefined {
  try {
    return getPageAndMore(incoming).extras;
  } catch {
    logUtils.warn('A push message could not be read');
    return undefined;
  }
}

/** Draws the card inside the popup, so that an error in one card closes only that card. */
const Card = ({ draw }: { draw: () => ReactNode }) => draw();

/**
 * Shows push messages as cards that drop in over the page, which can still be used. Only the newest is
 * visible. When it is closed, the one below appears.
 */
export const PushAlert = {
  modalQueues,
  messageQueues,
  getPageAndMore,

  /** Shows a list of messages, with the first one on top. */
  show(messages: readonly IncomingMessage[], renderItem: RenderItem, options: ShowOptions = {}): void {
    const { maxAnimationCount, ...rest } = options;
    const animated = Number.isInteger(maxAnimationCount) ? maxAnimationCount! : 5;
    const waiting = PushAlert.filterMsgs([...messages].reverse());
    const atOnce = waiting.splice(0, waiting.length - animated);
    for (const extras of atOnce) PushAlert.showPushMsg({ extras }, { ...rest, renderItem });
    PushAlert.animateMessages(waiting, { ...rest, renderItem });
  },

  showPushMsg(holder: { extras: IncomingMessage }, options: PushAlertOptions = {}): void {
    const { renderItem, onAnimationEnd, onMaskClose, ...rest } = options;
    const message = readMessage(holder.extras);
    if (!message || PushAlert.filterMsgs([message]).length === 0) {
      // Lets the next message start, because the caller waits for this callback.
      onAnimationEnd?.(true);
      return;
    }
    const key = keyOf(message);
    const close = () => PushAlert.closeMessage(key);
    let popup: PopupHandle | null = null;
    popupSimple({
      maskClosable: false,
      awaysOpacity: true,
      boxPointerEvents: 'box-none',
      maskPointerEvents: 'none',
      style: { paddingHorizontal: 8, backgroundColor: '#FFFFFF00' },
      animationDuration: 800,
      content: (
        <PushAlertItem item={message} ref={ref => enter(messageQueues, { key, ref: ref! })}>
          <Card draw={() => renderItem?.(message, close)} />
        </PushAlertItem>
      ),
      ...rest,
      ref(modal) {
        popup = modal;
        return enter(modalQueues, { key, modal: modal! });
      },
      onMaskClose() {
        // The popup closed without `closeMessage`, so its entries are still in the queues.
        if (modalQueues.some(({ modal }) => modal === popup)) close();
        onMaskClose?.();
      },
      onAnimationEnd(visible) {
        if (visible) PushAlert.hiddenLastMessage();
        onAnimationEnd?.(visible);
      },
    });
  },

  /** Each message starts after the previous one has dropped in. The list is emptied. */
  animateMessages(messages: IncomingMessage[], options: PushAlertOptions = {}): void {
    if (messages.length === 0) return;
    const extras = messages.shift()!;
    PushAlert.showPushMsg(
      { extras },
      {
        ...options,
        onAnimationEnd(visible) {
          PushAlert.animateMessages(messages, options);
          options.onAnimationEnd?.(visible);
        },
      },
    );
  },

  closeMessage(id: string | number): void {
    const isWanted = ({ key }: { key: string }) => key === String(id);
    take(modalQueues, isWanted)?.modal.onClose();
    const newest = messageQueues.at(-1);
    const closed = take(messageQueues, isWanted);
    if (closed && closed === newest) PushAlert.showEndMessage();
  },

  closeAllMessage(): void {
    messageQueues.length = 0;
    for (const { modal } of modalQueues.splice(0)) modal.onClose();
  },

  hiddenLastMessage(): void {
    for (const { ref } of messageQueues.slice(0, -1)) ref.hidden(true);
  },

  hiddenAllMessage(): void {
    for (const { ref } of messageQueues) ref.hidden(true);
  },

  showEndMessage(): void {
    messageQueues.at(-1)?.ref.hidden(false);
  },

  /** The messages that are not on the screen yet. */
  filterMsgs<Message extends IncomingMessage>(messages: readonly Message[]): Message[] {
    return messages.filter(message => !messageQueues.some(({ key }) => key === keyOf(message)));
  },
};
