import { homeBarHeight } from '@zv/phone';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalView } from '../Modal/ModalView';
import { portal } from '../portal/layers';
import { CalendarView } from './CalendarView';
import type { CalendarProps } from './types';

export interface CalendarPopupOptions extends CalendarProps {
  /** Called when the calendar has closed, with or without a choice. */
  onClose?: () => void;
}

const mode = 'calendar';

/** Opens a calendar over the page. It closes after the choice, or with a tap beside it. */
export function popup(options: CalendarPopupOptions): void {
  portal.removeByMode(mode);
  const key = portal.add(
    <Sheet
      {...options}
      onClosed={() => {
        portal.remove(key);
        options.onClose?.();
      }}
    />,
    mode,
  );
}

function Sheet({ onClosed, onClose: _, ...options }: CalendarPopupOptions & { onClosed: () => void }) {
  const [visible, setVisible] = useState(true);
  return (
    <ModalView
      visible={visible}
      animationType="slide-up"
      animationDuration={220}
      maskClosable
      onClose={() => setVisible(false)}
      onAnimationEnd={shown => !shown && onClosed()}
      wrapStyle={styles.wrap}
      style={styles.sheet}
    >
      <ScrollView bounces={false} style={styles.calendar}>
        <CalendarView
          {...options}
          onPress={choice => {
            setVisible(false);
            options.onPress?.(choice);
          }}
        />
      </ScrollView>
      <View style={styles.homeIndicator} />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-end' },
  // On a low window the calendar scrolls, and there is still room to tap beside it.
  sheet: {
    maxHeight: '90%',
    backgroundColor: '#FFFFFF',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  calendar: { flexGrow: 0 },
  homeIndicator: { height: Math.max(8, homeBarHeight) },
});
