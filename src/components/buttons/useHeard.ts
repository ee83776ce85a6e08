import { when } from 'mobx';
import { useState } from 'react';
import { moveWaits, rememberTurn } from '../../core/navigation/turn';

/** Tells whether the last press asked for another screen, which the server has yet to allow. */
export function useHeard(press: () => void): [isHeard: boolean, press: () => void] {
  const [isHeard, setIsHeard] = useState(false);
  const listen = () => {
    const isSameTurn = rememberTurn();
    press();
    if (isSameTurn() || !moveWaits()) return;
    setIsHeard(true);
    when(
      () => !moveWaits(),
      () => setIsHeard(false),
    );
  };
  return [isHeard, listen];
}
