/*
 * Opens a browser `<dialog>` as a modal when it is mounted and closes it when it is unmounted. A
 * press only calls the button's `onPress`; the parent takes the card away by no longer rendering
 * it.
 */
import { type CSSProperties, type ReactNode, useId, useLayoutEffect, useRef } from 'react';

export interface CardButton {
  /**
   * Also the React key, so the labels of one card must differ.
   */
  label: string;
  onPress: () => void;
  disabled?: boolean;
}

/** A modal of the browser's own kind: above everything else, holds the focus and gives it back. */
export function DialogCard(props: {
  role: 'alertdialog' | 'dialog';
  title: string;
  children: ReactNode;
  buttons: readonly CardButton[];
}) {
  const card = useRef<HTMLDialogElement>(null);
  // Gives each card its own prefix, so the `aria` references of two cards on the page can't meet.
  const id = useId();
  // A layout effect runs before the browser paints, and a `<dialog>` stays hidden until it is
  // opened. `showModal` is what makes it modal; the `open` attribute alone would not.
  useLayoutEffect(() => {
    const dialog = card.current;
    dialog?.showModal();
    // Runs before React removes the element, so the browser can still give the focus back.
    return () => dialog?.close();
  }, []);
  return (
    <dialog
      ref={card}
      role={props.role}
      aria-labelledby={`${id}title`}
      aria-describedby={`${id}text`}
      style={cardStyle}
    >
      <div id={`${id}title`} style={titleStyle}>
        {props.title}
      </div>
      <div id={`${id}text`} style={textStyle}>
        {props.children}
      </div>
      <div style={buttonsStyle}>
        {props.buttons.map(({ label, onPress, disabled }) => (
          <button
            key={label}
            type="button"
            disabled={disabled}
            onClick={onPress}
            style={{ ...buttonStyle, opacity: disabled ? 0.4 : 1 }}
          >
            {label}
          </button>
        ))}
      </div>
    </dialog>
  );
}

// The app loads one file a weight.
const MEDIUM = 'Roboto-Medium, Roboto, system-ui, sans-serif';

/**
 * The padding counts within the width: a 320 px window gives a card of 272 px, and from 360 px on
 * it stays at 312.
 */
const cardStyle: CSSProperties = {
  boxSizing: 'border-box',
  width: 'min(312px, calc(100vw - 48px))',
  padding: '22px 12px 10px 24px',
  border: 0,
  borderRadius: 14,
  background: '#fff',
  color: '#1c1b1f',
  font: '16px/1.5 Roboto, system-ui, sans-serif',
  // The shadow is the veil over the app.
  boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.5)',
};
/**
 * The 12 px margin and the card's 12 px padding make 24 on the right, as on the left. Buttons have
 * no such margin, as their own padding brings the label to the same line.
 */
const titleStyle: CSSProperties = { fontFamily: MEDIUM, fontSize: 19, marginRight: 12 };
/**
 * Only the text scrolls, so title and buttons stay in view. `pre-line` keeps the line breaks of a
 * message.
 */
const textStyle: CSSProperties = {
  margin: '10px 12px 14px 0',
  maxHeight: '55vh',
  overflowY: 'auto',
  color: '#49454f',
  whiteSpace: 'pre-line',
  overflowWrap: 'anywhere',
};
const buttonsStyle: CSSProperties = { display: 'flex', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 4 };
const buttonStyle: CSSProperties = {
  minWidth: 64,
  minHeight: 44,
  padding: '0 12px',
  border: 0,
  borderRadius: 22,
  background: 'transparent',
  color: '#0a5bc4',
  fontFamily: MEDIUM,
  fontSize: 'inherit',
  cursor: 'pointer',
};
