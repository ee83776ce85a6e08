/*
 * Lays out the button components of the kit in named samples, from the foot of a page down to the
 * retry button. It holds no state, and nearly every action is an empty function, so a tap shows
 * only the component's own response.
 */
import { View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { ButtonRow } from '../../components/buttons/ButtonRow';
import { DeleteButton } from '../../components/buttons/DeleteButton';
import { FilledButton } from '../../components/buttons/FilledButton';
import { GlyphButton } from '../../components/buttons/GlyphButton';
import { TextButton } from '../../components/buttons/TextButton';
import { Foot } from '../../components/Foot';
import { LoadAgain } from '../../components/LoadAgain';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { tell } from '../../core/dialogs';
import { Sample } from './Sample';

/**
 * Shared by the samples whose component is given an action but has nothing to do here.
 */
const nothing = () => {};
/**
 * Far longer than the other labels, to show how a FilledButton copes with text that may not fit on
 * one line.
 */
const LONG = 'Saya sudah membaca dan menyetujui seluruh syarat peminjaman';

/**
 * The three Foot samples differ in what stands beside the button: a line, an amount, or a line
 * with a button that isn't ready. That last one is given a real action, a message naming what is
 * still empty, where the others get the empty function. The FilledButton samples pass no action at
 * all, so they depend on that prop staying optional.
 */
export const Buttons = () => (
  <>
    <Sample name="Foot: the buttons of a page">
      <Foot line="Setelah ini: Data Pekerjaan" button={{ label: 'SELANJUTNYA', action: nothing }} />
      <Foot
        amount={{ label: 'Nilai Pencairan', value: 'Rp. 980.000' }}
        button={{ label: 'Ajukan Pinjaman', action: nothing }}
      />
      <Foot
        line="Masih 3 langkah lagi"
        button={{ label: 'SIMPAN', ready: false, action: () => tell('Masih kosong: Data Bank') }}
      />
    </Sample>
    <Sample name="ButtonRow: those of a card; a dialog has its own">
      <ButtonRow button={{ label: 'Ya', action: nothing }} second={{ label: 'Tidak', action: nothing }} />
    </Sample>
    <Sample name="FilledButton: one that stands alone">
      <FilledButton textLabel="Selanjutnya" />
      <FilledButton invertColor textLabel="Batal" />
      <FilledButton disabled textLabel="Belum lengkap" />
      <FilledButton textLabel={LONG} />
    </Sample>
    <Sample name="TextButton, GlyphButton, DeleteButton">
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <TextButton text="Lupa Password" action={nothing} />
        <GlyphButton name="share" color={Colors.MAIN_PRIMARY} label="Bagikan" action={nothing} />
        <DeleteButton label="Hapus" action={nothing} />
      </View>
    </Sample>
    <Sample name="Button: whatever else can be tapped">
      <Button action={nothing}>
        <Text kind="body" textLabel="Isinya apa saja" />
      </Button>
    </Sample>
    <Sample name="LoadAgain">
      <LoadAgain action={nothing} />
    </Sample>
  </>
);
