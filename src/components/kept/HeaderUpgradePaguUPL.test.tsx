/*
 * Checks which buttons the header shows, and in which order, for its two switches.
 */
import { render, screen } from '@testing-library/react-native';
import { HeaderUpgradePaguUPL } from './HeaderUpgradePaguUPL';

test.each([
  [{}, ['Beranda', 'Tambah limit']],
  [{ showBackButton: false }, ['Tambah limit', 'Tambah limit']],
  [{ showHomeButton: false }, ['Beranda']],
])('with %j its buttons are %j', (properties, names) => {
  render(<HeaderUpgradePaguUPL {...properties} />);
  // The name may lie in either property, so both are tried.
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel ?? props['aria-label'])).toEqual(
    names,
  );
});
