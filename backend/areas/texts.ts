/*
 * Answers requests for fixed texts and for the addresses of two web pages, which are put together
 * from the `address` in the call. Nothing here reads the account or changes any state.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import type { Area } from '../area';
import { PIN_PAGE } from '../pages/pages';
import { attention, privacy, terms } from '../pages/policies';
import { RESET_PATH } from '../pages/reset';
import { plainReply, reply } from '../reply';

export const texts: Area = {
  [E.TNC_HTML]: () => plainReply({ title: 'Syarat dan Ketentuan', content: terms }),
  [E.PRIVACY_HTML]: () => plainReply({ title: 'Kebijakan Privasi', content: privacy }),
  [E.ATT_HTML]: () => plainReply({ title: 'Perhatian', content: attention }),
  [E.DASHBOARD_TKB]: () =>
    plainReply({
      TKB: 'TKB90: 98,7%',
      messageTkb:
        'TKB90 adalah tingkat keberhasilan penyelenggara dalam memfasilitasi penyelesaian kewajiban pinjam meminjam dalam 90 hari sejak jatuh tempo.',
    }),
  [E.GET_URL_WHAT_IS_PIN]: ({ address }) => plainReply({ whatIsPinId: address + PIN_PAGE }),
  // This address goes under `data`, while the PIN page's is a plain field of the answer.
  [E.GET_URL_FORGOT_PASS]: ({ address }) => reply({ data: { url: address + RESET_PATH } }),
};
