/*
 * Shows the text kinds next to each other, where the name of each sample states what that kind is
 * for. The names thus serve as the rules for choosing a kind: `note`, for one, is not to carry
 * money or dates. Anyone who changes a kind's look or purpose should keep its sample name in step,
 * since the rule is displayed from here.
 */
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { Sample } from './Sample';

export const Texts = () => (
  <>
    <Sample name="figure: the amount that a page is about">
      <Text kind="figure" textLabel="Rp 2.180.000" />
    </Sample>
    <Sample name="large: to copy or compare; the title of a page that says one thing">
      <Text kind="large" textLabel="8810 0812" />
      <Text kind="large" role="heading" textLabel="Pengajuan terkirim" />
    </Sample>
    <Sample name='title; role="heading" looks like it by itself'>
      <Text role="heading" textLabel="Data Usaha" />
    </Sample>
    <Sample name="body: text and values">
      <Text kind="body" textLabel="Periksa sambungan internet Anda, lalu muat ulang." />
      <Text kind="body" strong textLabel="28 Januari 2027" />
    </Sample>
    <Sample name="small: labels, hints, errors">
      <Text kind="small" textLabel="Jatuh tempo" />
      <Text kind="small" strong textLabel="Pencairan sesama Bank Pravenko" />
      <Text kind="small" textColor={Colors.DARK_RED} textLabel="RT tidak boleh kosong" />
    </Sample>
    <Sample name="note: small print, never money or dates">
      <Text kind="note" textLabel="Versi 3.0.12" />
    </Sample>
  </>
);
