/*
 * Holds Dialog to two rules: a question takes one answer, and content that fits doesn't bounce
 * under a thumb.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dialog } from './Dialog';
import { Text } from './Text';

const pressed: string[] = [];
function Question() {
  const [isAsking, setIsAsking] = useState(true);
  const answer = (label: string) => ({
    label,
    action() {
      setIsAsking(false);
      pressed.push(label);
    },
  });
  return <Dialog visible={isAsking} title="Tambah saldo?" button={answer('Ya')} second={answer('Tidak')} />;
}

test('of two buttons pressed in one moment the first counts', () => {
  render(<Question />);
  const no = screen.getByRole('button', { name: 'Tidak' });
  const yes = screen.getByRole('button', { name: 'Ya' });
  // Both presses share one act, so nothing is drawn between them and the second still meets the
  // buttons of the open dialog.
  act(() => {
    fireEvent.press(no);
    fireEvent.press(yes);
  });
  expect(pressed).toEqual(['Tidak']);
});

test('on iPhones a thumb that rolls on what stands in it drags nothing that is all in sight', () => {
  render(
    <Dialog visible>
      <Text textLabel="1" />
    </Dialog>,
  );
  // Climbs from the text to the nearest ancestor that carries the property, and fails below if
  // there is none.
  let around = screen.getByText('1').parent;
  while (around && !('alwaysBounceVertical' in around.props)) around = around.parent;
  expect(around?.props.alwaysBounceVertical).toBe(false);
});
