import { useEffect, useState } from 'react';
import { useOnTop } from '../../core/navigation/useOnTop';
import { useMenuGate } from '../menuGate/useMenuGate';
import { BannerSlides } from './BannerSlides';
import { openBanner } from './openBanner';
import { popUpSlides, type Slide } from './popUpSlides';
import { closePopUp, popUpTurn } from './popUpTurns';
import { updateBanners } from './updateBanners';

/** The home is seen first. */
const PAUSE_BEFORE_POP_UP = 3000;

interface Showing {
  slides: Slide[];
  first: number;
}

/** Loads the banners of a home and shows them in a pop-up when they are due. The home draws it once, anywhere. */
export function HomeBanners({ guest = false }: { guest?: boolean }) {
  const { runMenu, updateQuestion } = useMenuGate();
  const [showing, setShowing] = useState<Showing>();
  const isOnTop = useOnTop();

  useEffect(() => {
    let isLeft = false;
    const openedAt = Date.now();
    const pause = new Promise(resolve => setTimeout(resolve, PAUSE_BEFORE_POP_UP));
    const show = async () => {
      const [hasBanners] = await Promise.all([updateBanners(guest ? 'DUMMY' : 'DASHBOARD'), pause]);
      const slides = hasBanners ? popUpSlides() : [];
      const first = await popUpTurn(openedAt, slides.length);
      if (!isLeft && first !== undefined) setShowing({ slides, first });
    };
    void show();
    return () => {
      isLeft = true;
    };
  }, [guest]);

  const close = () => {
    if (showing) void closePopUp(showing.first, showing.slides.length);
    setShowing(undefined);
  };
  const open = ({ banner }: Slide) => {
    close();
    openBanner(banner, { guest, runMenu });
  };
  return (
    <>
      {showing && isOnTop && <BannerSlides {...showing} close={close} open={open} />}
      {updateQuestion}
    </>
  );
}
