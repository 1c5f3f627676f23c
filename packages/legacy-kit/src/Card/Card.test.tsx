/*
 * Renders one full-width card with a null child, a header and a body, then checks that style
 * overrides reach the header, an `extra` of 0 draws no text and the body loses its padding.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Card } from './Card';

test('passes its styles to its children and skips missing ones', () => {
  render(
    <Card full styles={{ headerContent: { color: 'red' } }}>
      {null}
      <Card.Header title="资料" extra={0} />
      <Card.Body testID="body">
        <Text>内容</Text>
      </Card.Body>
    </Card>,
  );
  expect(screen.getByText('资料')).toHaveStyle({ color: 'red', fontWeight: 'bold' });
  expect(screen.queryByText('0')).toBeNull();
  expect(screen.getByTestId('body')).toHaveStyle({ paddingBottom: 0, paddingHorizontal: 0 });
});
