/*
 * Answers the older of two open alerts twice: its callback must run once, and the newer alert must
 * stay. The entries are taken from `list`, because `answer` finds a dialog by identity, not by its
 * content.
 */
import { openDialogs } from './openDialogs';

it('stacks dialogs, closes only the answered one, and answers it once', () => {
  const answers: string[] = [];
  const ask = (title: string) =>
    openDialogs.open({
      kind: 'alert',
      question: { title, message: '', buttons: [{ label: 'OK' }] },
      onAnswer: pressed => answers.push(`${title} ${pressed}`),
    });
  ask('first');
  ask('second');
  const [first, second] = openDialogs.list();
  if (first?.kind !== 'alert' || second?.kind !== 'alert') throw new Error('two alerts expected');

  openDialogs.answer(first, 0);
  openDialogs.answer(first, 0);
  expect(answers).toEqual(['first 0']);
  expect(openDialogs.list()).toEqual([second]);
});
