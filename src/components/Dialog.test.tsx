import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Dialog } from './Dialog';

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
  act(() => {
    fireEvent.press(no);
    fireEvent.press(yes);
  });
  expect(pressed).toEqual(['Tidak']);
});
