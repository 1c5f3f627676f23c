import { tracerContext } from './context';

export const isDebugging = () => tracerContext.settings.isDev && tracerContext.settings.showLog;

export function debugLine(text: string, colour: string, ...details: unknown[]) {
  if (isDebugging()) console.log(`%c ${'-'.repeat(30)}> ${text}`, `color:${colour}`, ...details);
}
