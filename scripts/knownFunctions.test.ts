/**
 * Sends one-line modules through the serializer that withKnownFunctions wraps, and checks which
 * calls it refuses for phones. The inner serializer only returns 'bundle', so that word means the
 * check let the code pass.
 */
const { withKnownFunctions } = jest.requireActual('./knownFunctions');

const bundle = (code: string, platform = 'android') => {
  const { serializer } = withKnownFunctions({ serializer: { customSerializer: () => 'bundle' } });
  const dependencies = new Map([['a.js', { path: 'a.js', output: [{ data: { code } }] }]]);
  return serializer.customSerializer('', [], { transformOptions: { platform }, dependencies }, {});
};

test.each(['rows.toSorted(byHeight)', 'rows?.toSorted()', 'Array.fromAsync(rows)'])('phones get no %s', code => {
  expect(() => bundle(code)).toThrow(/^a\.js calls \w+, which/);
  expect(bundle(code, 'web')).toBe('bundle');
});

// toSortedList begins with a refused name, but the search wants the bracket right behind it.
test.each(['[...rows].sort(byHeight)', 'rows.toReversed()', 'rows.findLast(isDone)', 'rows.toSortedList()'])(
  'phones get %s',
  code => expect(bundle(code)).toBe('bundle'),
);
