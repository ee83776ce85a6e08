import { fireEvent, render, screen } from '@testing-library/react-native';
import { SliderField } from './SliderField';
import { useForm } from './useForm';

const range = { least: 1000, most: 2250, step: 500 };

function Amount({ told }: { told: (value: number) => void }) {
  const form = useForm({ amount: 0 }, []);
  return <SliderField {...form.field('amount')} label="loan_amount" range={range} words={String} onChanged={told} />;
}

test('the buttons reach every step and both ends, and tell nothing that is already chosen', () => {
  const told = jest.fn();
  render(<Amount told={told} />);
  const press = (name: RegExp, times: number) => {
    for (let press = 0; press < times; press++) fireEvent.press(screen.getByRole('button', { name }));
  };
  press(/^Tambah/, 6);
  press(/^Kurangi/, 4);
  expect(told.mock.calls.flat()).toEqual([1000, 1500, 2000, 2250, 2000, 1500, 1000]);
});
