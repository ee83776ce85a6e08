import { useState } from 'react';
import { View } from 'react-native';
import { CardRow } from '../../components/CardRow';
import { DeleteButton } from '../../components/DeleteButton';
import { Foot } from '../../components/Foot';
import { ListRow } from '../../components/ListRow';
import { LoadAgain } from '../../components/LoadAgain';
import { Notice } from '../../components/Notice';
import { Figure, Panel, PanelLine, PanelRow } from '../../components/Panel';
import { SearchField } from '../../components/SearchField';
import { Steps } from '../../components/Steps';
import { TextButton } from '../../components/TextButton';
import { Images } from '../../components/theme/images';
import { tell } from '../../core/dialogs';
import { Sample } from './Sample';

const nothing = () => {};

/** What the pages are made of. */
export function Parts() {
  const [search, setSearch] = useState('');
  return (
    <>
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
        <Notice
          tone="doubtful"
          title="Kami belum tahu hasilnya."
          way={{ label: 'Periksa di beranda', action: nothing }}
        />
        <Notice tone="wrong" title="Foto belum terkirim." text="Coba lagi." />
      </Sample>
      <Sample name="ListRow in a list, CardRow alone">
        <View>
          <ListRow title="Ubah Email" action={nothing} />
          <ListRow title="Whatsapp" text="0812 0000 1111" action={nothing} />
        </View>
        <CardRow picture={Images.IcoOtherProduct} text="Temukan Produk Pinjaman" action={nothing} />
        <CardRow picture={Images.IcoPurchasePLN} title="PLN" text="Token listrik" action={nothing} />
      </Sample>
      <Sample name="SearchField, TextButton, DeleteButton, LoadAgain">
        <SearchField text={search} change={setSearch} />
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <TextButton text="Lupa Password" action={nothing} />
          <DeleteButton label="Hapus" action={nothing} />
        </View>
        <LoadAgain action={nothing} />
      </Sample>
      <Sample name="Foot">
        <View style={{ gap: 24 }}>
          <Foot line="Setelah ini: Data Pekerjaan" button={{ label: 'SELANJUTNYA', action: nothing }} />
          <Foot button={{ label: 'Ya', action: nothing }} second={{ label: 'Tidak', action: nothing }} />
          <Foot
            amount={{ label: 'Nilai Pencairan', value: 'Rp. 980.000' }}
            button={{ label: 'Ajukan Pinjaman', action: nothing }}
          />
          <Foot
            line="Masih 3 langkah lagi"
            button={{ label: 'SIMPAN', ready: false, action: () => tell('Masih kosong: Data Bank') }}
          />
        </View>
      </Sample>
    </>
  );
}
