/*
 * Draws the page around the phone in a wide window: the frame, links that change the system or
 * sign out, and a line for notes. The frame loads this same address, and being framed makes that
 * page show the phone instead of another desk. The links change the address, so the whole page
 * loads again with the new parameters. Back presses go into the frame as events, and notes come
 * back out as events on this window.
 */
import { useEffect, useRef, useState } from 'react';
import { keyValueStore } from '../host/storage';
import { backButtonEvent } from '../toolkit/backButtonEvent';
import { noteEvent } from '../toolkit/besideThePhone';
import { PhoneFrame } from './PhoneFrame';

const systems = { android: 'Android', ios: 'iOS' };

/**
 * Keeps the other parameters: from ?os=ios&login=1, android gives ?os=android&login=1.
 */
function addressFor(os: string): string {
  const search = new URLSearchParams(location.search);
  search.set('os', os);
  return `?${search}`;
}

/**
 * The login parameter must go, or the next start would sign in again by address.
 */
function signedOutAddress(): string {
  const search = new URLSearchParams(location.search);
  search.delete('login');
  return `?${search}`;
}

/** As the app itself ends a session, so that the next start offers the login. */
function forgetSession() {
  // Nothing waits for these writes, yet they finish before the link is followed, because setItem
  // reaches localStorage before it returns its promise.
  for (const key of ['LoginPara', 'PassportTicketKey', 'supplier']) void keyValueStore.setItem(key, '');
}

/** The phone, with the buttons that a real phone has outside its screen. */
export function Desk() {
  const screen = useRef<HTMLIFrameElement>(null);
  const [note, setNote] = useState('');
  // A missing or unknown system counts as android, which also decides whether the back button is
  // shown.
  const current = new URLSearchParams(location.search).get('os') === 'ios' ? 'ios' : 'android';

  useEffect(() => {
    const show = (event: Event) => setNote((event as CustomEvent<string>).detail);
    addEventListener(noteEvent, show);
    return () => removeEventListener(noteEvent, show);
  }, []);

  return (
    <main className="desk">
      <PhoneFrame ref={screen} address={location.href} />
      <div className="beside">
        <nav className="systems" aria-label="System">
          {Object.entries(systems).map(([os, name]) => (
            <a key={os} href={addressFor(os)} aria-current={os === current}>
              {name}
            </a>
          ))}
        </nav>
        {current === 'android' && (
          <button
            type="button"
            className="back"
            onClick={() => screen.current?.contentWindow?.dispatchEvent(new Event(backButtonEvent))}
          >
            <svg width="12" height="14" viewBox="0 0 12 14" aria-hidden="true">
              <path d="M11 1v12L1 7z" fill="currentColor" />
            </svg>
            Back
          </button>
        )}
        <nav className="more">
          <a href={signedOutAddress()} onClick={forgetSession}>
            Sign out
          </a>
          <a href="/gallery">Components</a>
        </nav>
        <p className="note" role="status">
          {note}
        </p>
      </div>
    </main>
  );
}
