import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Refusal } from '../../core/Refusal';
import { Loaded, useNewest } from '.';

const answers: ((value?: string | Refusal) => void)[] = [];
const load = () => new Promise<string | Refusal | undefined>(resolve => answers.push(resolve));
const answer = (index: number, value?: string | Refusal) => act(async () => answers[index]?.(value));

beforeEach(() => {
  answers.length = 0;
});

test('a form shows once its data is there; after a failure it can be loaded again', async () => {
  render(
    <Loaded title="email" load={load}>
      {value => <Text>{value}</Text>}
    </Loaded>,
  );
  await screen.findByText('Mengambil data Anda');
  await answer(0);
  fireEvent.press(screen.getByRole('button', { name: 'Muat ulang' }));
  await screen.findByText('Mengambil data Anda');
  await answer(1, 'Siti');
  screen.getByText('Siti');
});

test('what the server refuses is told in its words, not blamed on the line', async () => {
  render(
    <Loaded title="email" load={load}>
      {value => <Text>{value}</Text>}
    </Loaded>,
  );
  await answer(0, new Refusal('Produk sedang ditutup'));
  screen.getByText('Produk sedang ditutup');
  expect(screen.queryByText(/sambungan internet/)).toBeNull();
  screen.getByRole('button', { name: 'Muat ulang' });
});

function Cost() {
  const { value, isAsking, ask } = useNewest((_: number) => load());
  const [amount, setAmount] = useState(0);
  const raise = () => {
    setAmount(amount + 1);
    void ask(amount + 1);
  };
  return <Text onPress={raise}>{`${amount}: ${value ?? (isAsking ? '…' : '-')}`}</Text>;
}

test('a new question empties the old answer, and only the newest is answered', async () => {
  render(<Cost />);
  fireEvent.press(screen.getByText('0: -'));
  await answer(0, 'Rp 100');
  fireEvent.press(screen.getByText('1: Rp 100'));
  fireEvent.press(screen.getByText('2: …'));
  await answer(1, 'Rp 200');
  screen.getByText('3: …');
  await answer(2, 'Rp 300');
  screen.getByText('3: Rp 300');
});
