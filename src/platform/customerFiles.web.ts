/** A browser's page keeps documents in its memory, or hands them to the customer. */
export const deleteCustomerFiles = async (): Promise<void> => {};
