/*
 * Gives the ways to reach the help desk as fixed answers that need no signed-in user: bare contact
 * details, or a list of channels with icons.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import type { Area } from '../area';
import { drawSign } from '../drawings';
import { plainReply } from '../reply';

/**
 * The icon travels inside the answer as base64 text, not as a link.
 */
const channel = (iconType: string, id: string, schemaUrl: string, sign: string) => ({
  iconType,
  id,
  schemaUrl,
  imageIcon: drawSign(sign).toString('base64'),
});

export const help: Area = {
  [E.CONTACT_US]: () => plainReply({ noWa: '081200001111', noTelp: '0215550100', email: 'bantuan@contoh.id' }),
  [E.CONTACT_USV2]: () =>
    plainReply({
      contactUsList: [
        channel('Telephone', '021 555 0100', '', 'T'),
        channel('Whatsapp', 'Whatsapp\n0812 0000 1111', 'https://wa.me/081200001111', 'W'),
        channel('Link', 'Pengaduan\nKirim keluhan Anda', 'mailto:bantuan@contoh.id', 'P'),
      ],
    }),
};
