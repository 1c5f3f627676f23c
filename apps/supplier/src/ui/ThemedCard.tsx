/*
 * Wraps the kit's Card with a style set of its own and carries the kit's body and header as static
 * members, so one import is enough.
 */
import { appTheme } from '@zv/app-theme';
import { Card } from '@zv/legacy-kit';
import { type ComponentProps, useMemo } from 'react';

interface Props extends ComponentProps<typeof Card> {
  borderRadius?: number;
}

/** The kit's card with round corners and a shadow. A given `styles` replaces both. */
export function ThemedCard({ borderRadius = 12, styles, ...card }: Props) {
  // Built again only for another radius, so Card receives the same style object on renders that
  // change other props.
  const own = useMemo(
    () => ({
      card: {
        flexDirection: 'column' as const,
        backgroundColor: appTheme.$fill_body,
        borderRadius,
        marginBottom: 20,
        shadowColor: '#999',
        shadowOffset: { width: 2, height: 2 },
        shadowOpacity: 0.1,
        shadowRadius: 2,
        elevation: 10,
      },
      body: { flexGrow: 1, padding: 15, paddingHorizontal: 15, paddingBottom: 15 },
    }),
    [borderRadius],
  );
  return <Card {...card} styles={styles ?? own} />;
}

ThemedCard.Body = Card.Body;
ThemedCard.Header = Card.Header;
