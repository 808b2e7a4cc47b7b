import { useEffect, useState } from 'react';

import { toastForCommonError } from '@/components/messages';

import type { CasUploadModal, CasUploadProps } from './CasUploadModal';

/** The upload of a statement. Its file is fetched when it is first opened. */
export function CasUpload(props: CasUploadProps) {
  const { visible, setVisible } = props;
  const [Dialog, setDialog] = useState<typeof CasUploadModal>();
  const isNeeded = visible && !Dialog;

  useEffect(() => {
    if (!isNeeded) return;
    import('./CasUploadModal').then(
      (file) => setDialog(() => file.CasUploadModal),
      () => {
        toastForCommonError();
        setVisible(false);
      },
    );
  }, [isNeeded, setVisible]);

  return Dialog ? <Dialog {...props} /> : null;
}
