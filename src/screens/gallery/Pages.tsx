/*
 * Lays out the larger building blocks of a page with fixed sample data, each in several variants:
 * headers in both looks, a panel with figures, the steps at positions 0 to 2, and notices in
 * different tones. It holds no state, and the values are written out in place, so what is drawn
 * depends only on the components shown. A change to one of them can be compared here across its
 * variants at a glance.
 */
import { GlyphButton } from '../../components/buttons/GlyphButton';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Notice } from '../../components/Notice';
import { Figure, Panel, PanelLine, PanelRow } from '../../components/Panel';
import { Steps } from '../../components/Steps';
import { Colors } from '../../components/theme/colors';
import { Sample } from './Sample';

/**
 * Shared by the headers, the delete glyph and the notice's button: they can be pressed, but a
 * press leaves the gallery where it is.
 */
const stay = () => {};

/** What `Page` and `FormScreen` put together, from top to bottom; their foot is with the buttons. */
export const Pages = () => (
  <>
    <Sample name="HeaderPlain">
      <HeaderPlain textLabel="Lengkapi Data Anda" action={stay} />
      <HeaderPlain textLabel="Pengajuan Pinjaman Modal Usaha Pedagang Pulsa" action={stay} showHomeButton={false} />
      <HeaderPlain look="white" textLabel="Pusat Bantuan" action={stay} />
      <HeaderPlain
        look="white"
        textLabel="Pesan"
        action={stay}
        right={<GlyphButton name="delete" color={Colors.BLACK} label="Hapus pesan" action={stay} />}
      />
    </Sample>
    <Sample name="Panel, Figure">
      <Panel>
        <Figure large label="Nilai Pencairan" value="Rp. 1.850.000" />
        <PanelLine />
        <PanelRow>
          <Figure label="Nilai Cicilan" value="Rp. 561.000" note="Setiap tanggal 25, 4 kali" />
          <Figure label="Denda" value="0,2% per hari" note="bila terlambat" />
        </PanelRow>
      </Panel>
    </Sample>
    <Sample name="Steps">
      <Steps current={0} />
      <Steps current={1} />
      <Steps current={2} />
    </Sample>
    <Sample name="Notice">
      <Notice text="Pencairan tidak dilakukan pada hari libur nasional" />
      <Notice tone="done" title="Foto terkirim." />
      <Notice tone="doubtful" title="Kami belum tahu hasilnya." way={{ label: 'Periksa di beranda', action: stay }} />
      <Notice tone="wrong" title="Foto belum terkirim." text="Coba lagi." />
    </Sample>
  </>
);
