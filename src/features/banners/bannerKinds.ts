/** How the three kinds of banner are named in the store, in the phone's storage and in the server's answer. */
export const bannerKinds = [
  { name: 'Slider', copies: 'bannerSliderSaved', order: 'sliderBannerOrder', sent: 'slider', listed: 'totalSlider' },
  {
    name: 'Specifik',
    copies: 'bannerSpecifikSaved',
    order: 'specifikBannerOrder',
    sent: 'specifik',
    listed: 'totalSpecifik',
  },
  { name: 'Popup', copies: 'bannerPopupSaved', order: 'popupBannerOrder', sent: 'popUp', listed: 'totalPopUp' },
] as const;
