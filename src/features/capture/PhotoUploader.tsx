/*
 * Joins a kind of photo and a form field into one slot, and draws the label, the frame, the
 * upload's standing and the field's error for it. The slot goes to usePhoto, whose photo drives
 * both the status and another try, while the address fills the frame. Because the component
 * observes the photo, the frame loses its capture action as soon as sending begins and gets it
 * back afterwards, unless the field is locked.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldPlace } from '../../components/form/FieldPlace';
import type { FormField } from '../../components/form/FormField';
import { word } from '../../components/form/wording';
import { FieldError } from '../../components/parts/FieldFrame';
import { Text } from '../../components/Text';
import { PhotoFrame } from './PhotoFrame';
import type { PhotoId, PhotoKind } from './PhotoSlot';
import { PhotoStatus } from './PhotoStatus';
import { usePhoto } from './usePhoto';

interface Props {
  photo: PhotoKind;
  /** A form's field, by `{...form.field('employeeCardId')}`; or `idIn(store, field)`. */
  field: PhotoId & Partial<Omit<FormField, keyof PhotoId>>;
}

/** A photo in a form. It goes to the server at once, and its id into the field. */
export const PhotoUploader = observer(function PhotoUploader({ photo: kind, field }: Props) {
  // The field itself serves as the slot's id, so value and change stay those of the form. The memo
  // keeps the same slot between renders until the kind or the field is another object.
  const slot = useMemo(() => ({ ...kind, id: field }), [kind, field]);
  const { photo, address, capture } = usePhoto(slot);
  const label = word(kind.title);
  return (
    <FieldPlace field={field}>
      <View style={styles.field}>
        <Text textLabel={label} kind="small" />
        <View style={styles.frame}>
          <PhotoFrame
            label={label}
            address={address}
            icon={{ iconName: 'camera' }}
            capture={field.locked || photo.state === 'sending' ? undefined : capture}
            isWrong={Boolean(field.error)}
          />
        </View>
        <PhotoStatus progress={photo} send={() => photo.send()} />
        <FieldError error={field.error} />
      </View>
    </FieldPlace>
  );
});

const styles = StyleSheet.create({ field: { gap: 12 }, frame: { alignItems: 'center', paddingBottom: 16 } });
