/*
 * Checks the order in which listeners hear a press, and that an answer of true ends the round.
 */
import { backListeners } from './backListeners';

it('asks the newest first and stops at the first that consumes the key', () => {
  const heard: string[] = [];
  const { listen, press } = backListeners();
  const hear = (name: string, consumes: boolean) => () => {
    heard.push(name);
    return consumes;
  };
  listen(hear('root', true));
  listen(hear('screen', true));
  // Answers false, so the press goes on to "screen"; "root" is never reached.
  const remove = listen(hear('field', false));

  expect(press()).toBe(true);
  expect(heard).toEqual(['field', 'screen']);

  remove();
  press();
  expect(heard).toEqual(['field', 'screen', 'screen']);
  expect(backListeners().press()).toBe(false);
});
