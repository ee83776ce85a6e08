import { useEffect } from 'react';
import { isSignedIn } from '../../core/isSignedIn';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import type { NetcoreEvent } from '../../network/analytics/NetcoreEventNames';
import { netcoreTrackEvent } from '../../network/analytics/netcoreEvents';

/** Tells the marketing service that a borrower has opened the screen. Guests are nobody's business. */
export function useOpeningEvent(event: NetcoreEvent): void {
  useEffect(() => {
    const { name, email } = informationStoreBorrower;
    if (isSignedIn()) netcoreTrackEvent(event, name, email, 'SUCCESS');
  }, [event]);
}
