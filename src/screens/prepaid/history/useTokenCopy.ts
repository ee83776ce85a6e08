import { useState } from 'react';
import { t } from '../../../i18n/t';
import { copyText } from '../../../platform/device/clipboard';

/** The button that copies a token, and then says that it did. */
export function useTokenCopy(token: string) {
  const [copied, setCopied] = useState<string>();
  const isCopied = copied === token;
  return {
    label: t(isCopied ? 'prepaid_token_copied' : 'LABEL_GLOBAL_COPY_TOKEN'),
    icon: { iconType: 'material', iconName: isCopied ? 'check' : 'content-copy' } as const,
    action: async () => {
      if (await copyText(token)) setCopied(token);
    },
  };
}
