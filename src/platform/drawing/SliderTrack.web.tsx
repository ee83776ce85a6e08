import { type CSSProperties, type PointerEvent, useRef } from 'react';
import type { SliderTrackProps } from '../abilities';

const MARKER = 28;
/** Pixels that a finger moves while it rests. */
const TREMBLE = 10;
const keys = /^(Arrow|Home|End|Page)/;

/** The browser's own slider takes finger, mouse and keys; it lies unseen over a line and a marker in our look. */
export function SliderTrack({ label, words, value, least, most, step, disabled, color, onChange }: SliderTrackProps) {
  const share = most > least ? Math.min(1, Math.max(0, (value - least) / (most - least))) : disabled ? 1 : 0;
  const middle = `calc(${MARKER / 2}px + ${share} * (100% - ${MARKER}px))`;
  const ink = disabled ? '#767676' : color;
  // A finger that has only come down may be about to scroll the page, though the browser reports its value at once.
  const finger = useRef<{ x: number; y: number; value?: number; goes?: 'along' | 'across' }>(undefined);
  const take = ({ currentTarget }: { currentTarget: HTMLInputElement }) => {
    const { current: down } = finger;
    const value = Number(currentTarget.value);
    if (down) down.value = value;
    if (!down || down.goes === 'along') onChange(value);
  };
  const begin = ({ pointerType, clientX: x, clientY: y }: PointerEvent) => {
    finger.current = pointerType === 'touch' ? { x, y } : undefined;
  };
  const move = ({ clientX, clientY }: PointerEvent) => {
    const { current: down } = finger;
    if (!down || down.goes === 'along') return;
    const [along, across] = [Math.abs(clientX - down.x), Math.abs(clientY - down.y)];
    if (Math.max(along, across) < TREMBLE) return;
    down.goes = along >= across ? 'along' : 'across';
    if (down.goes === 'along' && down.value !== undefined) onChange(down.value);
  };
  const leave = () => {
    finger.current = undefined;
  };
  const lift = ({ currentTarget }: PointerEvent<HTMLInputElement>) => {
    const { value = Number(currentTarget.value), goes } = finger.current ?? {};
    leave();
    // The marker may rest where it was: then the browser reports no change, and the value is chosen all the same.
    if (goes !== 'across') onChange(value);
  };
  return (
    <div style={styles.place}>
      <div style={{ ...styles.line, right: 0, background: '#DBDBDB' }} />
      <div style={{ ...styles.line, width: middle, background: ink }} />
      <div style={{ ...styles.marker, left: middle, borderColor: ink }} />
      <input
        type="range"
        aria-label={label}
        aria-valuetext={words}
        min={least}
        max={most}
        step={step || 1}
        value={value}
        disabled={disabled}
        onChange={take}
        onPointerDown={begin}
        onPointerMove={move}
        onPointerUp={lift}
        onPointerCancel={leave}
        onKeyUp={event => keys.test(event.key) && take(event)}
        style={styles.input}
      />
    </div>
  );
}

const styles = {
  place: { position: 'relative', height: 44 },
  line: { position: 'absolute', left: 0, top: 19, height: 6, borderRadius: 3 },
  marker: {
    position: 'absolute',
    top: 8,
    width: MARKER,
    height: MARKER,
    marginLeft: -MARKER / 2,
    boxSizing: 'border-box',
    borderRadius: MARKER / 2,
    borderWidth: 5,
    borderStyle: 'solid',
    background: '#FFFFFF',
  },
  // Its own marker is 16 wide: so both stand at the same place.
  input: {
    position: 'absolute',
    left: 6,
    width: 'calc(100% - 12px)',
    height: 44,
    margin: 0,
    opacity: 0,
    touchAction: 'pan-y',
  },
} satisfies Record<string, CSSProperties>;
