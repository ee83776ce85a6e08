import { type CSSProperties, type ReactNode, useId, useLayoutEffect, useRef } from 'react';

interface CardButton {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  /** The second choice. */
  outlined?: boolean;
}

/** A modal of the browser's own kind: above everything else, holds the focus and gives it back. */
export function DialogCard(props: {
  role: 'alertdialog' | 'dialog';
  title: string;
  children: ReactNode;
  buttons: readonly CardButton[];
  onTapBeside?: () => void;
}) {
  const card = useRef<HTMLDialogElement>(null);
  const id = useId();
  useLayoutEffect(() => {
    const dialog = card.current;
    dialog?.showModal();
    return () => dialog?.close();
  }, []);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the back key does the same
    <dialog
      ref={card}
      role={props.role}
      aria-labelledby={`${id}title`}
      aria-describedby={`${id}text`}
      style={cardStyle}
      // Its content covers it: only what lies beside it is the dialog itself.
      onClick={event => event.target === event.currentTarget && props.onTapBeside?.()}
    >
      <div style={contentStyle}>
        <div id={`${id}title`} style={titleStyle}>
          {props.title}
        </div>
        <div id={`${id}text`} style={textStyle}>
          {props.children}
        </div>
        <div style={buttonsStyle}>
          {props.buttons.map(({ label, onPress, disabled, outlined }) => (
            <button
              key={label}
              type="button"
              disabled={disabled}
              onClick={onPress}
              style={{ ...(outlined ? outlinedStyle : buttonStyle), opacity: disabled ? 0.4 : 1 }}
            >
              {label}
            </button>
          ))}
        </div>
      </div>
    </dialog>
  );
}

// The app loads one file a weight.
const BOLD = 'Roboto-Bold, Roboto, system-ui, sans-serif';
const MEDIUM = 'Roboto-Medium, Roboto, system-ui, sans-serif';
const NAVY = '#28344a';
const BLUE = '#0076c6';

// As the app's own dialogs: it stands on the bottom edge of the column, as wide as that.
const cardStyle: CSSProperties = {
  boxSizing: 'border-box',
  width: '100%',
  maxWidth: 480,
  maxHeight: '90%',
  margin: 'auto auto 0',
  padding: 0,
  border: 0,
  borderRadius: '16px 16px 0 0',
  background: '#fff',
  color: '#555',
  font: '16px/1.35 Roboto, system-ui, sans-serif',
  // The shadow is the veil over the app.
  boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.4)',
};
const contentStyle: CSSProperties = { padding: '20px 16px 16px' };
const titleStyle: CSSProperties = { fontFamily: BOLD, fontSize: 18, color: NAVY };
const textStyle: CSSProperties = {
  margin: '16px 0',
  maxHeight: '55vh',
  overflowY: 'auto',
  whiteSpace: 'pre-line',
  overflowWrap: 'anywhere',
};
const buttonsStyle: CSSProperties = { display: 'flex', flexWrap: 'wrap', gap: 12 };
const buttonStyle: CSSProperties = {
  flex: '1 1 130px',
  minHeight: 52,
  padding: '6px 12px',
  border: `2px solid ${BLUE}`,
  borderRadius: 10,
  background: BLUE,
  color: '#fff',
  fontFamily: MEDIUM,
  fontSize: 18,
  cursor: 'pointer',
};
/** The second choice stands left of the filled button. */
const outlinedStyle: CSSProperties = { ...buttonStyle, order: -1, background: '#fff', color: BLUE };
