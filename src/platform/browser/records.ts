/** One small IndexedDB table: unlike local storage it can hold keys that scripts can't read out. */
const TABLE = 'records'

/**
 * Makes the table when the browser has no such database yet. The upgrade runs before `onsuccess`,
 * so whoever receives the database finds the table in it.
 */
function openDatabase(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open('zunto', 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore(TABLE)
    opening.onsuccess = () => resolve(opening.result)
    opening.onerror = () => reject(opening.error)
  })
}

/**
 * Does one piece of work in a transaction of its own and closes the connection whether that
 * succeeds or not.
 */
async function inTable<T>(
  mode: IDBTransactionMode,
  work: (table: IDBObjectStore, give: (value: T) => void) => void,
): Promise<T> {
  const database = await openDatabase()
  try {
    return await new Promise<T>((resolve, reject) => {
      const transaction = database.transaction(TABLE, mode)
      let result: T
      // Resolving here and not at the request's success means that a write is committed before its
      // caller goes on.
      transaction.oncomplete = () => resolve(result)
      transaction.onerror = () => reject(transaction.error)
      transaction.onabort = () => reject(transaction.error)
      // `work` has to place its requests without awaiting anything else, as a transaction with
      // none left commits by itself.
      work(transaction.objectStore(TABLE), (value) => {
        result = value
      })
    })
  } finally {
    database.close()
  }
}

/**
 * Gives undefined when the name has no record.
 */
export function readRecord<T>(name: string): Promise<T | undefined> {
  return inTable<T | undefined>('readonly', (table, give) => {
    const request = table.get(name)
    request.onsuccess = () => give(request.result)
  })
}

export function writeRecord(name: string, value: unknown): Promise<void> {
  return inTable<void>('readwrite', (table) => void table.put(value, name))
}

export function deleteRecord(name: string): Promise<void> {
  return inTable<void>('readwrite', (table) => void table.delete(name))
}

/** Two tabs that start together must end up with the same record. */
export function readOrWriteRecord<T>(name: string, value: T): Promise<T> {
  // Reading and writing share one readwrite transaction, and the browser runs such transactions on
  // one table in turn, so the second tab finds the first one's record.
  return inTable<T>('readwrite', (table, give) => {
    const request = table.get(name)
    request.onsuccess = () => {
      if (request.result === undefined) table.put(value, name)
      give(request.result ?? value)
    }
  })
}
