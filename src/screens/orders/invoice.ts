/*
 * Fetches the invoice of a sub-order as a PDF, shows it and then keeps a copy among the downloads.
 * One press runs through the permission, the request and the display in that order, and each step
 * that fails ends the run with a message. The store carries the busy flag and the file for the
 * views that draw them.
 */
import { createStore } from 'zustand/vanilla';
import { logError } from '@/base/errorLog';
import { asNumber, asRecord, asText } from '@/base/records';
import type { SubOrderReference } from '@/base/routes/ordersAndAccount';
import { AppConstant } from '@/config/constants';
import { getCustomerInvoice } from '@/network/operations/orders';
import { showAlert, showNotice } from '@/platform/alert';
import { downloads } from '@/platform/downloads';
import { whileBusy } from '../waits';

/** The system shows no dialog while a layer of the app is still leaving. */
const AFTER_LAYER = 500;

/** The file's name, which leads nowhere else whatever the id holds. */
const fileName = (subOrderId: string): string => `${subOrderId.replace(/[^a-z\d_-]/gi, '_')}.pdf`;

/**
 * Only "granted" gives true. A question that fails is logged and treated like a refusal, so the
 * caller needs no catch of its own.
 */
const mayStore = async (): Promise<boolean> => {
  try {
    const answer = await downloads.askPermission();
    if (answer === 'denied') showNotice('Storage permission denied');
    if (answer === 'never') showNotice('You have denied the storage permission');
    return answer === 'granted';
  } catch (error) {
    logError(AppConstant.DOWNLOAD_INVOICE_ERROR, error);
    showNotice('Please provide storage permissions');
    return false;
  }
};

interface InvoiceState {
  isLoading: boolean;
  showPdf: boolean;
  /** The stored file. */
  source?: { uri: string };
}

/** Fetches the invoice of a sub-order onto the phone and shows it. */
export class Invoice {
  readonly store = createStore<InvoiceState>(() => ({ isLoading: false, showPdf: false }));

  readonly downloadInvoice = async ({ orderId, subOrderId }: SubOrderReference): Promise<void> => {
    // A second press during a run is dropped. The flag also covers the time of the permission
    // question, because that is asked inside whileBusy.
    if (this.store.getState().isLoading) return;
    await whileBusy(this.store, 'isLoading', async () => {
      if (await mayStore()) await this.fetch(orderId, subOrderId);
    });
  };

  private async fetch(orderId: string, subOrderId: string): Promise<void> {
    // Characters other than letters, digits, "_" and "-" are replaced: "A/12#3" gives
    // "A_12_3.pdf".
    const name = fileName(subOrderId);
    const result = await getCustomerInvoice({ orderId, subOrderId }, downloads.pathFor(name));
    const uri = asText(result.data);
    // Both are needed, a status of 200 and the place of the file; without either there is nothing
    // to show.
    if (asNumber(asRecord(asRecord(result).respInfo).status) !== 200 || !uri) {
      setTimeout(() => showAlert(AppConstant.INVOICE_UNAVAILABLE), AFTER_LAYER);
      return;
    }
    // Shown before the copy is kept, so the shopper sees the invoice even when keep gives false;
    // then only the message about the download is left out.
    this.store.setState({ showPdf: true, source: { uri } });
    if (await downloads.keep(uri, name))
      showAlert(
        'Message',
        'Invoice successfully downloaded in your Download directory of device, you can use later any time.',
      );
  }

  readonly close = (): void => this.store.setState({ showPdf: false });
}
