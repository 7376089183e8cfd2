/**
 * The wheels' values; their order is the order of the rows.
 */
export const hours = ['01', '02', '03', '04', '05', '06', '07', '08', '09', '10', '11', '12'];
export const minutes = ['00', '15', '30', '45'];
export const timeGroups = ['am', 'pm'];
