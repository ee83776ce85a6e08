/*
 * Draws the password lock twice, with the keyboard down and then up, and counts its pictures.
 */
import { render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { Image } from '../../components/Image';
import { ValidationPasswordIdle } from './ValidationPasswordIdle';

test('its picture gives way to the keyboard', () => {
  const pictures = () => screen.UNSAFE_queryAllByType(Image).length;
  // The mock is set before each render, so the first drawing already goes by it.
  const isUp = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
  render(<ValidationPasswordIdle />);
  expect(pictures()).toBe(1);
  screen.unmount();
  isUp.mockReturnValue(true);
  render(<ValidationPasswordIdle />);
  expect(pictures()).toBe(0);
});
