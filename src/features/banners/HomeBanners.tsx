import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { isSignedIn } from '../../core/isSignedIn';
import { useOnTop } from '../../core/navigation/useOnTop';
import { modalStore } from '../../core/stores/modalStore';
import { tutorialStore } from '../../core/stores/tutorialStore';
import { useMenuGate } from '../menuGate/useMenuGate';
import { standing } from '../standing/standingStore';
import { BannerSlides } from './BannerSlides';
import { openBanner } from './openBanner';
import { popUpSlides, type Slide } from './popUpSlides';
import { closePopUp, popUpTurn } from './popUpTurns';
import { updateBanners } from './updateBanners';
import { withPictures } from './withPictures';

/** The home is seen first, and its own loads have the line to themselves. */
const PAUSE_BEFORE_POP_UP = 3000;

interface Showing {
  slides: Slide[];
  first: number;
}

/** Loads the banners of a home and shows them in a pop-up when they are due. The home draws it once, anywhere. */
export const HomeBanners = observer(function HomeBanners({ guest = false }: { guest?: boolean }) {
  const { menuIsOpen, updateQuestion } = useMenuGate();
  const [showing, setShowing] = useState<Showing>();
  const isOnTop = useOnTop();

  useEffect(() => {
    let isLeft = false;
    const openedAt = Date.now();
    const show = async () => {
      // The guests' home may still be there while somebody signs in: its banners would take the place of his.
      if (guest && isSignedIn()) return;
      const hasBanners = await updateBanners(guest ? 'DUMMY' : 'DASHBOARD');
      const slides = hasBanners ? await withPictures(popUpSlides()) : [];
      const first = await popUpTurn(openedAt, slides.length);
      if (!isLeft && first !== undefined) setShowing({ slides, first });
    };
    const timer = setTimeout(show, PAUSE_BEFORE_POP_UP);
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [guest]);

  // Nothing may cover what is owed, nor the place where it may appear, nor rise behind a question.
  const isFree = (guest || ['offer', 'inProcess'].includes(standing())) && !modalStore.customDialog;
  const close = () => {
    if (showing) void closePopUp(showing.first, showing.slides.length);
    setShowing(undefined);
  };
  const open = ({ banner }: Slide) => {
    close();
    void openBanner(banner, { guest, menuIsOpen });
  };
  return (
    <>
      {showing && isOnTop && isFree && !tutorialStore.onTutorial && (
        <BannerSlides {...showing} close={close} open={open} />
      )}
      {updateQuestion}
    </>
  );
});
