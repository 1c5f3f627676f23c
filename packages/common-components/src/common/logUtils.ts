/**
 * Passes messages to the console by level, with one switch for all of them. The short methods and
 * the `format…` methods all end in `write`, which looks at `isOpen` for each line, so a change of
 * the switch holds from the next line on. A formatted message is a head, the message and a foot,
 * written at the same level so that they stay together when the console is filtered.
 */
type Level = 'log' | 'error' | 'warn' | 'info' | (string & {});

/** Writes to the console, unless it is switched off. The `format…` methods add a line above and below. */
class LogUtils {
  private isOpen = true;

  setLogOpen(isOpen: boolean): this {
    this.isOpen = isOpen;
    return this;
  }

  /**
   * Arrow functions, so `this` holds even when one is passed on as a callback.
   */
  log = (...message: unknown[]) => this.write('log', message);
  error = (...message: unknown[]) => this.write('error', message);
  warn = (...message: unknown[]) => this.write('warn', message);
  info = (...message: unknown[]) => this.write('info', message);

  formatLog = (title: string, ...message: unknown[]) => this.formatPrint('log', title, ...message);
  formatWarn = (title: string, ...message: unknown[]) => this.formatPrint('warn', title, ...message);
  formatError = (title: string, ...message: unknown[]) => this.formatPrint('error', title, ...message);
  formatInfo = (title: string, ...message: unknown[]) => this.formatPrint('info', title, ...message);

  formatPrint(level: Level, title: string, ...message: unknown[]) {
    this.logStart(title, level);
    this.write(level, message);
    this.logEnd(level);
  }

  logStart(title: string, level: Level = 'log') {
    this.write(level, ['']);
    this.write(level, title ? ['======', title, '========'] : ['='.repeat(23)]);
  }

  logEnd(level: Level = 'log') {
    this.write(level, ['='.repeat(27)]);
    this.write(level, ['']);
  }

  /**
   * Returns the console's own function, which doesn't look at `isOpen`. Unknown levels go to
   * `console.log`.
   */
  getLogFuncWithType(level: Level): (...message: unknown[]) => void {
    if (level === 'error') return console.error;
    if (level === 'info') return console.info;
    return level === 'warn' ? console.warn : console.log;
  }

  private write(level: Level, message: unknown[]) {
    if (this.isOpen) this.getLogFuncWithType(level)(...message);
  }
}

export const logUtils = new LogUtils();
