/*
 * Sets up the shared purchase page for cards, with advice and the last top-ups below the fields.
 * `dummy` picks the guest's kind of purchase.
 */
import { useEffect } from 'react';
import type { ScreenParams } from '../../../core/navigation/ScreenParams';
import { PurchasePage } from '../PurchasePage';
import { card, cardProducts } from '../purchaseKinds';
import { CardAdvice } from './CardAdvice';
import { clearObjectObserve } from './emoneyStore';
import { LastTopUps } from './LastTopUps';

/** Tops up a card with e-money; a guest may look. */
export function PurchasePrepaidEmoney({ dummy = false }: ScreenParams['PurchasePrepaidEmoney']) {
  // Runs once when the page is mounted, so no earlier order remains in the store.
  useEffect(() => void clearObjectObserve(), []);
  return (
    <PurchasePage
      purchase={dummy ? cardProducts : card}
      below={take => (
        <>
          <CardAdvice />
          <LastTopUps take={take} />
        </>
      )}
    />
  );
}
