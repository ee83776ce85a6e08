import { makeObservable, observable, runInAction } from 'mobx';
import { SENT_PHOTO } from '../../core/cleanPhotoStore';
import { onForget } from '../../core/personalData';
import { productInProgress } from '../../core/productInProgress';
import type { ServerId } from '../../core/received';
import { forget, keep, read } from '../../core/storage';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { loadImageURL } from '../../network/fileLinks';
import { asId } from '../../network/readAnswer';
import type { Picture } from '../../platform/abilities';
import { pictureSize } from '../../platform/camera/picture';
import { files } from '../../platform/files/files';
import { rememberNewest } from './newestPhoto';
import type { PhotoSlot } from './PhotoSlot';
import { type Progress, type Stored, type Trouble, uploadImageWithLocation } from './uploadImageWithLocation';

let newest = 0;

/**
 * The photo of a slot on its way to the server. It outlives its page, and until it has arrived also the app: what a cut
 * line or a phone call interrupts is sent later without being taken again.
 */
export class Photo implements Progress {
  state: Progress['state'] = 'none';
  trouble: Trouble | undefined = undefined;
  share = 0;
  /** Shows the picture, as long as the phone has it. */
  address = '';
  private file = '';
  private running?: Promise<Stored | undefined>;
  private readonly key: string;

  constructor(public slot: PhotoSlot) {
    this.key = photoKey(slot);
    makeObservable(this, { state: observable, trouble: observable, share: observable, address: observable });
  }

  /** Brings back what an earlier visit has left: a picture that wasn't sent, or the id of one that wasn't saved. */
  async open(): Promise<void> {
    if (this.state === 'sent') this.forget();
    const { id } = this.slot;
    if (!hasPhotoId(id.value)) {
      const waiting = await waitingId(this.slot);
      if (waiting && !hasPhotoId(id.value)) id.change(waiting);
    }
    if (this.state !== 'none') return;
    const left = (await files.list()).filter(name => name.startsWith(this.prefix)).sort();
    if (this.state !== 'none') return;
    const file = left.findLast(name => !name.endsWith(SENT_PHOTO));
    // Shown or replaced when the app was closed.
    for (const old of left) if (old !== file) remove(old);
    if (!file) return;
    this.file = file;
    this.set({ address: await files.address(file), state: 'taken' });
  }

  /** A picture for this slot; an earlier one that wasn't sent goes. */
  take = (picture: Picture) => this.put(file => files.take(picture, file));

  /** The same for a picture that comes as base64 text. */
  takeText = (base64: string) => this.put(file => files.writeBase64(file, base64));

  /** Brings the server's picture back, to be sent again with what has changed beside it. */
  takeStored = async () => {
    const address = await loadImageURL(String(this.slot.id.value));
    await this.put(async file => {
      const picture = await files.download(address, file);
      // A server in trouble may answer with a text, which would take the picture's place.
      await pictureSize(picture).catch(async error => {
        await files.remove(file);
        throw error;
      });
    });
  };

  private async put(write: (file: string) => Promise<unknown>): Promise<void> {
    // A name of its own: phones remember a picture by its address.
    newest = Math.max(newest + 1, Date.now());
    const file = `${this.prefix}${newest}.jpg`;
    const earlier = this.file;
    await write(file);
    remove(earlier);
    this.file = file;
    this.set({ address: await files.address(file), state: 'taken', trouble: undefined, share: 0 });
  }

  /** Sends the newest picture, once: who asks again gets the upload that runs. Gives nothing when there's none to send. */
  send(): Promise<Stored | undefined> {
    this.running ??= this.sendNewest().finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  /** The picture as base64 text. */
  read(): Promise<string> {
    return files.readBase64(this.file);
  }

  /** Goes back to the photo that the server has. */
  forget(): void {
    remove(this.file);
    this.file = '';
    this.set({ state: 'none', trouble: undefined, address: '' });
  }

  private async sendNewest(): Promise<Stored | undefined> {
    let replaces = this.slot.isSpent?.() ? '' : this.slot.id.value;
    while (this.file && this.state !== 'sent') {
      const { file, slot } = this;
      this.set({ state: 'sending', trouble: undefined, share: 0 });
      const { contentType = 'image/jpg', name, withoutPlace } = slot;
      const paper = { name, contentType, withoutPlace, replaces, read: () => files.readBase64(file) };
      const result = await uploadImageWithLocation(paper, share => file === this.file && this.set({ share })).catch(
        (): Trouble => ({ kind: 'cut' }),
      );
      // A sign-out has forgotten the photo meanwhile.
      const isLeft = () => photos.get(this.key) !== this;
      if (isLeft()) return undefined;
      if (result.kind === 'stored') {
        await rememberNewest(result.id, replaces);
        replaces = result.id;
      }
      // Another picture was taken meanwhile, and counts.
      if (file !== this.file) continue;
      const trouble = result.kind === 'stored' ? await slot.keeps?.(result) : result;
      if (isLeft()) return undefined;
      if (trouble || result.kind !== 'stored') {
        this.set({ state: 'failed', trouble });
        return undefined;
      }
      await this.hand(result.id);
      if (file !== this.file) continue;
      await this.arrived();
      return result;
    }
    return undefined;
  }

  /** Still shown, and no longer sent after a restart. */
  async arrived(): Promise<void> {
    const { file } = this;
    const sent = file.replace(/\.jpg$/, SENT_PHOTO);
    this.file = await files.rename(file, sent).then(
      () => sent,
      () => file,
    );
    this.set({ address: await files.address(this.file).catch(() => ''), state: 'sent' });
  }

  /** To whoever shows the photo by now: its page may have been left and opened again. */
  private async hand(id: ServerId) {
    const { slot } = this;
    // Another product may have begun meanwhile, whose data are no place for it.
    if (this.key === photoKey(slot)) slot.id.change(id);
    if (slot.waitsAs) await keep(slot.waitsAs, id);
  }

  private get prefix() {
    return `photo-${this.key.replace(/\W+/g, '')}-`;
  }

  private set(change: Partial<Pick<Photo, 'state' | 'trouble' | 'share' | 'address'>>) {
    runInAction(() => Object.assign(this, change));
  }
}

function remove(file: string) {
  if (file) void files.remove(file).catch(() => {});
}

const productId = () => productInProgress().id;

const photoKey = ({ key, name, ofProduct }: PhotoSlot) =>
  [key ?? name.trim(), ofProduct && productId()].filter(Boolean).join(' ');

const photos = new Map<string, Photo>();
onForget(() => photos.clear());

/** The photo of a slot; the same one for each page that shows it. */
export function photoOf(slot: PhotoSlot): Photo {
  const key = photoKey(slot);
  const known = photos.get(key);
  if (known) {
    known.slot = slot;
    return known;
  }
  const photo = new Photo(slot);
  photos.set(key, photo);
  return photo;
}

/** Of a photo that the server has, but not yet its section; nothing when there is none. */
export async function waitingId({ waitsAs }: PhotoSlot): Promise<ServerId | undefined> {
  const id = waitsAs ? asId(await read(waitsAs)) : null;
  return hasPhotoId(id) ? id : undefined;
}

/** The server has accepted the section with this photo's id, so it needn't wait here any longer. */
export async function photoSaved({ waitsAs }: PhotoSlot): Promise<void> {
  if (waitsAs) await forget(waitsAs);
}
