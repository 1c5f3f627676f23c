/*
 * Opens dialogs from plain function calls, so that code outside a component can use them. Each
 * function hands `showView` a drawing function, which receives the callback `ended` and passes it
 * to the dialog as `onAnimationEnd`.
 */
import type { ReactNode } from 'react';
import { logUtils } from '../../common/logUtils';
import { showView } from '../Portal/showView';
import { AlertContainer, type AlertContainerProps } from './AlertContainer';
import type { Action } from './Footer';
import { OperationMenu, type OperationMenuProps } from './OperationMenu';
import { PromptContainer, type PromptContainerProps } from './PromptContainer';

type AlertOptions = Omit<AlertContainerProps, 'title' | 'content' | 'actions' | 'onAnimationEnd'>;

export function alert(
  title: ReactNode,
  content: ReactNode,
  actions: readonly Action[],
  options?: AlertOptions,
): void {
  // `onAnimationEnd` stands after the spread, so nothing in `options` can replace `ended`.
  showView(ended => <AlertContainer {...{ title, content, actions, ...options }} onAnimationEnd={ended} />);
}

export function prompt(
  title?: ReactNode,
  message?: string,
  callbackOrActions?: PromptContainerProps['actions'],
  type: PromptContainerProps['type'] = 'default',
  defaultValue = '',
  placeholders: readonly string[] = ['', ''],
  onBackHandler?: () => unknown,
  closable?: boolean,
): void {
  // Without this check, `PromptContainer` would call `map` on undefined and throw. An empty list
  // passes and opens a prompt without buttons.
  if (!callbackOrActions) {
    logUtils.error('Must specify callbackOrActions');
    return;
  }
  const props = { title, message, type, defaultValue, placeholders, onBackHandler, closable };
  showView(ended => <PromptContainer {...props} actions={callbackOrActions} onAnimationEnd={ended} />);
}

export function operation(
  actions: readonly Action[],
  options?: Pick<OperationMenuProps, 'onBackHandler'>,
): void {
  showView(ended => <OperationMenu {...options} actions={actions} onAnimationEnd={ended} />);
}
