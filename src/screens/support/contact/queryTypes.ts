import { createStore } from 'zustand/vanilla';
import { parseJson } from '@/base/json';
import { asRecords, asText } from '@/base/records';
import { sharedLoad } from '@/base/sharedLoad';
import { String } from '@/config/texts';
import { fetchTicketTypes } from '@/network/operations/support';
import { whileBusy } from '../../waits';

/** What a question can be about. */
export interface TicketType {
  id: string;
  /** Its code for customer care. */
  key: string;
  value: string;
  /** The `id` of the type that it belongs to. */
  parent: string;
}

interface QueryTypesState {
  /** What is offered first. */
  general: TicketType[];
  /** What belongs to another type. */
  special: TicketType[];
  isLoading: boolean;
  /** The type whose own types are offered. */
  parent?: TicketType;
}

const readTypes = (data: unknown): Pick<QueryTypesState, 'general' | 'special'> => {
  const types = asRecords(parseJson(data, 'fetchTicketTypes', []))
    .filter(({ group }) => group === String.kCustomer)
    .map(({ id, key, value, parent, soMandatory }) => ({
      isGeneral: soMandatory === false,
      type: { id: asText(id), key: asText(key), value: asText(value), parent: asText(parent) },
    }));
  return {
    general: types.filter(({ isGeneral }) => isGeneral).map(({ type }) => type),
    special: types.filter(({ isGeneral, type }) => !isGeneral && type.parent).map(({ type }) => type),
  };
};

/** The types of questions, a level at a time. */
export class QueryTypes {
  readonly store = createStore<QueryTypesState>(() => ({ general: [], special: [], isLoading: true }));

  readonly load = sharedLoad('fetchTicketTypes', () =>
    whileBusy(this.store, 'isLoading', async () => {
      const { data } = await fetchTicketTypes();
      this.store.setState(readTypes(data));
    }),
  );

  /** Goes on to what belongs to a type. Gives false for a type that is a choice itself. */
  enter(type: TicketType): boolean {
    const hasOwn = this.store.getState().special.some(({ parent }) => parent === type.id);
    this.store.setState({ parent: hasOwn ? type : undefined });
    return hasOwn;
  }

  readonly showGeneral = (): void => this.store.setState({ parent: undefined });
}
