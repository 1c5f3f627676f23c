import { homeBarHeight } from '@zv/phone';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalView } from '../Modal/ModalView';
import { portal } from '../portal/layers';
import { CalendarView } from './CalendarView';
import type { CalendarProps } from './types';

export interface CalendarPopupOptions extends CalendarProps {
  /** The calendar has gone, with or without a choice. */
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
  // Where half a screen can't hold it, it scrolls, and the page can still be tapped beside it.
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
