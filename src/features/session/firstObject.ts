/** The parser's own error would quote the text, and end in the log. */
function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** The JSON object at the start of a text. Older app versions could leave remains of a longer file behind it. */
export function firstObject(text: string): Record<string, unknown> {
  const value = parse(text) ?? parse(text.slice(0, endOfObject(text)));
  if (typeof value !== 'object' || value === null || Array.isArray(value)) throw new Error('not an object');
  return value as Record<string, unknown>;
}

/** Where the first brace closes; braces inside texts don't count. */
function endOfObject(text: string): number {
  let depth = 0;
  let inText = false;
  for (let i = 0; i < text.length; i++) {
    const sign = text[i];
    if (inText && sign === '\\') i++;
    else if (sign === '"') inText = !inText;
    else if (!inText && sign === '{') depth++;
    else if (!inText && sign === '}' && --depth === 0) return i + 1;
  }
  return text.length;
}
