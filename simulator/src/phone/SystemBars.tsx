/*
 * Draws what the phone itself shows over the app: clock, reception, battery and, with a notch, the
 * notch and home indicator. The clock runs on its own timer, while colours and visibility come
 * from the status bar state that the toolkit shares. The whole layer is hidden from screen
 * readers.
 */
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { hasNotch, statusBarHeight, useStatusBarLook } from '../toolkit/statusBar';
import './systemBars.css';

function useClock(): string {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    // Checking every ten seconds lets the shown minute lag by about ten seconds at most. The
    // cleanup stops the timer when the bars go away.
    const timer = setInterval(() => setNow(new Date()), 10_000);
    return () => clearInterval(timer);
  }, []);
  // Only the minutes are padded, so five past nine reads 9:05.
  return `${now.getHours()}:${String(now.getMinutes()).padStart(2, '0')}`;
}

/**
 * The shapes use currentColor and so follow the text colour of the status bar around them.
 */
const Reception = () => (
  <svg width={46} height={12} viewBox="0 0 46 12" fill="currentColor">
    <path d="M0 8h3v4H0zM4.5 5.5h3V12h-3zM9 3h3v9H9zM13.5 0h3v12h-3z" />
    <rect x={22.5} y={1} width={19} height={10} rx={3} fill="none" stroke="currentColor" opacity={0.5} />
    <rect x={24} y={2.5} width={14} height={7} rx={1.5} />
    <path d="M43 4v4c1-.3 1.6-1 1.6-2S44 4.300 43 4z" opacity={0.5} />
  </svg>
);

/**
 * Time, reception and battery at the top, on iOS also the notch and the home indicator. They don't use the
 * app's toolkit, because a phone draws them itself.
 */
export function SystemBars() {
  const time = useClock();
  const { barStyle, backgroundColor, hidden } = useStatusBarLook();
  // On iOS the bar has no background of its own, so the app shows through. Only light-content
  // gives white text; other styles give dark text.
  const look = {
    height: statusBarHeight,
    color: barStyle === 'light-content' ? '#FFFFFF' : '#1F2023',
    backgroundColor: Platform.OS === 'ios' ? undefined : String(backgroundColor),
  };
  return (
    <div className={hasNotch ? 'system-bars notched' : 'system-bars'} aria-hidden data-testid="system-bars">
      {hasNotch && <div className="notch" />}
      {!hidden && (
        <div className="status-bar" style={look}>
          {time}
          <Reception />
        </div>
      )}
      {hasNotch && <div className="home-indicator" />}
    </div>
  );
}
